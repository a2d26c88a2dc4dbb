import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import Pdf, { type PdfRef } from "react-native-pdf";
import { GAP, MAX_ZOOM, type PdfFault, type PdfViewProps } from "./contract";

export type { PdfFault, PdfViewProps } from "./contract";

interface Size {
  width: number;
  height: number;
}

/** Returns the page that is in the middle of the view when the document is scrolled to its end. */
function lastInMiddle(pages: number, page: Size, view: Size): number {
  const height = page.height * Math.min(view.width / page.width, view.height / page.height);
  const below = Math.floor(view.height / 2 / (height + GAP));
  return Math.max(1, pages - (below || 0));
}

const DAY = 86_400;

const isOnline = (uri: string) => /^https?:/.test(uri);

/** The name of the cached file doesn't contain the URL's query, because the query has a new signature on each visit. */
function sourceOf(uri: string, mayBeKept: boolean) {
  if (!isOnline(uri)) return { uri };
  const name = uri.split("?")[0].replace(/[^\w.]/g, "_");
  return { uri, cache: mayBeKept, expiration: DAY, cacheFileName: `document_${name.slice(-200)}` };
}

/** Removes the queries of URLs, so that no signature gets into the logs. */
const describe = ({ message = "", stack = "" }: Error): PdfFault => {
  const [said, trace] = [message, stack].map((text) => text.replace(/\?\S*/g, ""));
  return { message: said, trace };
};

/** The library's view, which also holds the running download. */
type Kit = PdfRef & { lastRNBFTask?: { cancel(): void } | null };

/** Shows the pages of a document below each other, with zoom. */
export function PdfView(props: PdfViewProps) {
  const { uri } = props;
  const latest = useRef(props);
  const kit = useRef<Kit>(null);
  const isClosed = useRef(false);
  // Cancels the download when the document is closed. Otherwise, if the learner opened the document again, the
  // old download would delete the new file at its end.
  useLayoutEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      kit.current?.lastRNBFTask?.cancel();
    };
  }, []);
  // The library also caches error pages. So if a document can't be opened, it is downloaded again before the
  // error is reported.
  const [fetchedAnew, fetchAnew] = useState<string>();
  const mayBeKept = fetchedAnew !== uri;
  const sizes = useRef<{ page?: Size; view?: Size }>({});
  useEffect(() => {
    latest.current = props;
  });
  // The native view reloads the whole document when any prop changes, so this element is memoized.
  const document = useMemo(() => {
    const { firstPage, background } = latest.current;
    const tellPage = (page: number, pages: number) => {
      const { page: size, view } = sizes.current;
      const isAtEnd = size && view && page >= lastInMiddle(pages, size, view);
      latest.current.onPage(isAtEnd ? pages : page, pages);
    };
    return (
      <Pdf
        ref={kit}
        key={String(mayBeKept)}
        source={sourceOf(uri, mayBeKept)}
        page={firstPage}
        maxScale={MAX_ZOOM}
        spacing={GAP}
        fitPolicy={2}
        trustAllCerts={false}
        renderActivityIndicator={() => <></>}
        style={{ flex: 1, backgroundColor: background }}
        onLoadComplete={(pages, _, size) => {
          sizes.current.page = size;
          latest.current.onLoad(pages);
        }}
        onPageChanged={tellPage}
        onPressLink={(address) => latest.current.onLink(address)}
        onError={(error) => {
          if (isClosed.current) return;
          if (mayBeKept && isOnline(uri)) fetchAnew(uri);
          else latest.current.onFault(describe(error as Error));
        }}
      />
    );
  }, [uri, mayBeKept]);
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent }) => {
        sizes.current.view = nativeEvent.layout;
      }}
    >
      {document}
    </View>
  );
}
