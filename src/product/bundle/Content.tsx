import { useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { BundleSearch, MemberRow, type SearchProps } from "@/catalog";
import { useTranslation } from "@/i18n";
import { SectionHeaderWithSearch } from "@/ui-mobile/product-page";
import { EmptyComponent } from "@/ui-mobile/states";
import { useTavoroCtx } from "@/ui-mobile/theme";
import type { ProductViewProps } from "../page/model";
import { searchContent } from "./searchContent";

export interface LocalContentProps {
  view: ProductViewProps;
  /** What is searched for. */
  text: string;
  setText: (text: string) => void;
  isPlain?: boolean;
}

/** What a bundle holds, with a search over it. */
export function LocalContent({ view, text, setText, isPlain }: LocalContentProps) {
  const { data, callbacks, helper } = view;
  const { t } = useTranslation("product");
  const { height } = useWindowDimensions();
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  const bundle = data.courseData.bundleDetails;
  const all = helper.getproductSummariesToRender(bundle?.bundleCourses);
  const { shown, isNothingFound } = searchContent(bundle, all, text);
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
      {all.length ? (
        shown.map((member) => (
          <MemberRow
            key={member.courseId}
            member={member}
            isPlain={isPlain}
            onPress={() =>
              callbacks.bundleCallbacks.onHandleBundleButton(
                member.courseType,
                member.courseId,
                member.courseSeoTitle,
                isDarkMode,
              )
            }
          />
        ))
      ) : (
        <EmptyComponent title={t("noContent")} style={{ height: height / 2 }} />
      )}
    </View>
  );
}

const isWhole = (search: Partial<SearchProps>): search is SearchProps => Boolean(search.searchData);

/** The same, or the school's own search over lessons, too, where it has one. */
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
