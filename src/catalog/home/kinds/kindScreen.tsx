/*
 * Makes list screens that differ in a few names but share one layout. A call to the factory fixes
 * the names. On render, the resulting component picks two lists of ids from the courses data and
 * hands them to `ProductsBody`, which reports scrolling back to the bar through a ref.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { type TextKey, useTranslation } from "@/i18n";
import { ClearCache } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { EmptyComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { ProductIdLists } from "../../lists";
import { MainBar } from "../../main-screen";
import type { CoursesIds } from "../../models/products";
import type { HomeProps } from "../HomeFunction";
import { ProductsBody } from "../ProductsBody";
import { ScreenHeader } from "../ScreenHeader";

interface Kind {
  /** The screen's name in the school's template. */
  screen: string;
  /**
   * Field that is read from both `enrolledCourses` and `unEnrolledCourses`.
   */
  ids: keyof CoursesIds;
  /**
   * Key under which `ProductsBody` gets the ids from `enrolledCourses`.
   */
  owned: keyof ProductIdLists;
  /**
   * Key under which `ProductsBody` gets the ids from `unEnrolledCourses`.
   */
  offered: keyof ProductIdLists;
  /** Shown if the school has no products of this kind. */
  message: TextKey<"product">;
}

/** Creates a screen that lists all products of one kind, including those that the learner has. */
export function kindScreen({ screen, ids, owned, offered, message }: Kind) {
  return function KindScreen({ data, callbacks }: HomeProps) {
    const { t } = useTranslation("product");
    const { header } = useScreenOf(screen);
    const bar = useRef<TopNavBarHandle>(null);
    // The keys are computed from the kind. With `ids` "courseIds", `owned` "enrolledCourseIds" and
    // `offered` "unEnrolledCourseIds", the result is `{ enrolledCourseIds:
    // enrolledCourses.courseIds, unEnrolledCourseIds: unEnrolledCourses.courseIds }`.
    const lists = usePlainState(({ data: { coursesData } }: HomeProps) => ({
      [owned]: coursesData.enrolledCourses[ids],
      [offered]: coursesData.unEnrolledCourses[ids],
    }));
    return (
      <Layout level="4" style={styles.page}>
        <MainBar ref={bar} data={data} callbacks={callbacks}>
          <ClearCache doClearCache={callbacks.onClearCache} />
        </MainBar>
        <ProductsBody
          screen={screen}
          lists={lists}
          onScroll={(event) => bar.current?.handleScroll(event)}
          header={<ScreenHeader header={header} />}
          empty={<EmptyComponent title={t("noCourses")} message={t(message)} />}
        />
      </Layout>
    );
  };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
