import { View } from 'react-native';
import type { Frame, Measurable } from '@/services/view-helpers/measureInWindow';

/** Gives every view this place in the window. Without one, what opens beside a view (a select's menu) never shows. */
export const placeViews = ({ x, y, width, height }: Frame = { x: 0, y: 0, width: 300, height: 50 }): void => {
  const views: Measurable = View.prototype;
  jest.spyOn(views, 'measureInWindow').mockImplementation((tell) => tell(x, y, width, height));
};
