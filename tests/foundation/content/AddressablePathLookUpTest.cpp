/*
 * Builds a folder tree from a flat list of addresses and checks what it lists and which paths it
 * knows. Folders exist only through the addresses that run through them.
 */
#include "foundation/content/AddressablePathLookUp.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;
using Paths = GenericDirectoryPathLibrary::Paths;

TEST(AddressablePathLookUpTest, AddressesFormATreeOfFoldersAndFiles) {
    // Holds a duplicate, which may be listed only once, and an empty and a blank entry, which
    // construction has to survive.
    const Paths addresses{"Items/Combo/b.json",
                          "Items/Combo/a.json",
                          "Items/Combo/b.json",
                          "Items/Info.json",
                          "Items/Combo/Deep/c.png",
                          "alone.txt",
                          "",
                          " ",
                          "Songs/Version1./d.txt"};
    const GenericDirectoryPathLibrary library(addresses);

    // Always full addresses, in the order in which they came.
    EXPECT_EQ(library.GetChildrenFilePaths("Items/Combo", false), (Paths{"Items/Combo/b.json", "Items/Combo/a.json"}));
    EXPECT_EQ(library.GetChildrenDirectoriesPaths("Items", false), (Paths{"Items/Combo"}));
    EXPECT_EQ(library.GetChildrenDirectoriesPaths("Items", true), (Paths{"Items/Combo", "Items/Combo/Deep"}));
    // A folder's own files come before those of the folders below it.
    EXPECT_EQ(library.GetChildrenFilePaths("Items", true),
              (Paths{"Items/Info.json", "Items/Combo/b.json", "Items/Combo/a.json", "Items/Combo/Deep/c.png"}));
    // Here folders come before files, though Info.json isn't the first address.
    EXPECT_EQ(library.GetChildrenPaths("Items", false), (Paths{"Items/Combo", "Items/Info.json"}));
    EXPECT_EQ(library.GetChildrenPaths("Nowhere", true), Paths());

    EXPECT_TRUE(library.PathExists("alone.txt")); // though no folder lists it
    // The file lookup goes by folder, and an address without a slash has none.
    EXPECT_FALSE(library.FilePathExists("alone.txt"));
    EXPECT_TRUE(library.PathExists("Items/Combo/Deep"));
    EXPECT_TRUE(library.DirectoryPathExists("Songs/Version1.")); // a dot at the end begins no extension
    // Upper and lower case differ.
    EXPECT_FALSE(library.PathExists("items/combo"));
}
