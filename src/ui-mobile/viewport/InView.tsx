import { useContext, useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { look, ViewportContext } from "./viewport";

interface InViewProps extends ViewProps {
  /** Called whenever the view becomes visible. Also called if the view is visible when it is mounted. */
  onViewportEnter?: () => void;
  onViewportLeave?: () => void;
}

/** Notifies its parent when it enters or leaves the visible part of the `ViewportScroll` around it. */
export function InView({ onViewportEnter, onViewportLeave, ...rest }: InViewProps) {
  const viewport = useContext(ViewportContext);
  const view = useRef<View>(null);
  const wasInView = useRef(false);
  const latest = useRef({ onViewportEnter, onViewportLeave });
  useEffect(() => {
    latest.current = { onViewportEnter, onViewportLeave };
  });
  useEffect(() => {
    if (!viewport) return;
    const report = (isInView: boolean) => {
      if (isInView === wasInView.current) return;
      wasInView.current = isInView;
      if (isInView) latest.current.onViewportEnter?.();
      else latest.current.onViewportLeave?.();
    };
    const listen = () => look(viewport, view.current, report);
    viewport.listeners.add(listen);
    listen();
    return () => {
      viewport.listeners.delete(listen);
    };
  }, [viewport]);
  return <View {...rest} ref={view} collapsable={false} />;
}
