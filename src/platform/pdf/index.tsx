import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import Pdf, { type PdfRef } from "react-native-pdf";
import { GAP, MAX_ZOOM, type PdfFault, type PdfViewProps } from "./contract";

export type { PdfFault, PdfViewProps } from "./contract";

interface Size {
  width: number;
  height: number;
}

/** The page in the middle of the view when the document's end is reached. */
function lastInMiddle(pages: number, page: Size, view: Size): number {
  const height = page.height * Math.min(view.width / page.width, view.height / page.height);
  const below = Math.floor(view.height / 2 / (height + GAP));
  return Math.max(1, pages - (below || 0));
}

const DAY = 86_400;

const isOnline = (uri: string) => /^https?:/.test(uri);

/** Kept under its path, because each visit brings another signature with it. */
function sourceOf(uri: string, mayBeKept: boolean) {
  if (!isOnline(uri)) return { uri };
  const name = uri.split("?")[0].replace(/[^\w.]/g, "_");
  return { uri, cache: mayBeKept, expiration: DAY, cacheFileName: `document_${name.slice(-200)}` };
}

/** Of signed addresses no signature gets into logs. */
const describe = ({ message = "", stack = "" }: Error): PdfFault => {
  const [said, trace] = [message, stack].map((text) => text.replace(/\?\S*/g, ""));
  return { message: said, trace };
};

/** The library's view. It holds the download while there is one. */
type Kit = PdfRef & { lastRNBFTask?: { cancel(): void } | null };

/** The pages of a document below each other, which can be zoomed. */
export function PdfView(props: PdfViewProps) {
  const { uri } = props;
  const latest = useRef(props);
  const kit = useRef<Kit>(null);
  const isClosed = useRef(false);
  // It would go on for nobody, and in the end delete what the next visit has fetched meanwhile.
  useLayoutEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      kit.current?.lastRNBFTask?.cancel();
    };
  }, []);
  // Whatever the server once answered is kept, also what is no document. So none is given up before it came anew.
  const [fetchedAnew, fetchAnew] = useState<string>();
  const mayBeKept = fetchedAnew !== uri;
  const sizes = useRef<{ page?: Size; view?: Size }>({});
  useEffect(() => {
    latest.current = props;
  });
  // The system's view reads the whole document anew with every change, of whatever it is.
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
