import { useState } from 'react';
import { animateEaseInEaseOutIOS } from '@/components/helpers/animateEaseInEaseOutIOS';
import { useAppSelector } from '@/store/store';
import { ThemeSurface } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { WidgetCarousel } from './WidgetCarousel';
import { getWidgets, isWidgetOver } from './widget-items';

/** What needs attention soon; nothing at all when nothing does. */
export function Widgets() {
  const now = useNow();
  const widgets = useAppSelector(getWidgets).filter((widget) => !isWidgetOver(widget, now));
  const [count, setCount] = useState(widgets.length);
  if (count !== widgets.length) {
    // What stands below moves with the change only if that is asked for before it is drawn.
    animateEaseInEaseOutIOS();
    setCount(widgets.length);
  }
  if (widgets.length === 0) return null;
  return (
    <ThemeSurface>
      <WidgetCarousel key={widgets.length} widgets={widgets} />
    </ThemeSurface>
  );
}
