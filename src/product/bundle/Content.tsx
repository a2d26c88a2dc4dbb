import { useState } from "react";
import { View } from "react-native";
import { BundleSearch, findMembers, MemberList, type SearchProps } from "@/catalog";
import { useTranslation } from "@/i18n";
import { SectionHeaderWithSearch } from "@/ui-mobile/product-page";
import type { ProductViewProps } from "../page/model";

export interface LocalContentProps {
  view: ProductViewProps;
  text: string;
  setText: (text: string) => void;
  isPlain?: boolean;
}

/** Minimum length of a search text. With a shorter text, the whole list is shown. */
const SHORTEST = 3;

/** The products of a bundle. While the learner searches, only products with a matching title are shown. */
export function LocalContent({ view, text, setText, isPlain }: LocalContentProps) {
  const { data, callbacks, helper } = view;
  const { t } = useTranslation("product");
  const members = data.courseData.bundleDetails?.bundleCourses;
  const all = helper.getproductSummariesToRender(members);
  const found = text.trim().length < SHORTEST ? undefined : findMembers(members, text);
  const isNothingFound = found?.length === 0;
  return (
    <View>
      <SectionHeaderWithSearch
        title={t("content")}
        placeholder={t("searchBundle")}
        returnKeyType="search"
        value={text}
        searchResultNotFound={isNothingFound}
        onChangeText={setText}
        onCloseIconPress={() => setText("")}
      />
      {isNothingFound && all.length ? null : (
        <MemberList
          members={found ?? all}
          isPlain={isPlain}
          onOpen={callbacks.bundleCallbacks.onHandleBundleButton}
        />
      )}
    </View>
  );
}

const isWhole = (search: Partial<SearchProps>): search is SearchProps => Boolean(search.searchData);

/**
 * The products of a bundle with a search field. If the school has enabled the global search, the search also finds
 * lessons. Otherwise, it only compares the titles of the products.
 */
export function Content(view: ProductViewProps) {
  const [text, setText] = useState("");
  const search = view.data.searchData;
  if (!isWhole(search) || !search.searchData.isGlobalSearchEnabled)
    return <LocalContent view={view} text={text} setText={setText} />;
  return (
    <BundleSearch
      data={{ ...view.data, searchData: search }}
      callbacks={view.callbacks}
      helper={view.helper}
    />
  );
}
