import { useEffect, useState } from "react";
import { getAllExternalDirs } from "@/core/files";
import { useAppStore } from "@/core/store";
import { testPlace } from "./testPlace";

type Place = Awaited<ReturnType<typeof getAllExternalDirs>>[number];

/**
 * Whether a folder lies in a storage location. Compares whole folder names, because "/storage/10" is not inside
 * "/storage/1".
 */
const liesIn = (folder: string | null | undefined, { path }: Place) =>
  folder === path || Boolean(folder?.startsWith(`${path}/`));

/**
 * Storage locations for downloaded lessons. If the learner hasn't chosen a location yet, the first one is
 * selected.
 */
export function usePlaces() {
  const store = useAppStore();
  const [places, setPlaces] = useState<Place[]>([]);
  const [selected, setSelected] = useState(-1);
  const test = (path: string) => testPlace(path, store.doHandleStoragePermissionGrant);
  const choose = (index: number, { path }: Place) => {
    store.doUpdateDownloadLocation(path);
    setSelected(index);
    void test(path);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time the screen is opened
  useEffect(() => {
    void getAllExternalDirs().then((found) => {
      const known = found.findIndex((place) => liesIn(store.selectSharedUserSelectedDownloadDir(), place));
      setPlaces(found);
      if (found[known]) {
        setSelected(known);
        void test(found[known].path);
      } else if (found[0]) choose(0, found[0]);
    });
  }, []);
  return {
    places,
    selected,
    choose: (index: number) => {
      if (index !== selected) choose(index, places[index]);
    },
  };
}
