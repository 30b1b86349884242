import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { atomicAction } from '../../../core/di/atomicAction';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { widgetManager } from '../../../platform/widgetManager';

/** iOS puts a build's widgets on the home screen itself; elsewhere the launcher has to let the app do it. */
export const isWidgetPromotionAvailable = atomicAction(async function isWidgetPromotionAvailable(
  device: Pick<typeof localDeviceUtility, 'isiOS'> = localDeviceUtility,
  brand: Pick<typeof targetBrandAttributesRetriever, 'areWidgetsSupported'> = targetBrandAttributesRetriever,
  widgets: Pick<typeof widgetManager, 'canPlaceWidgets'> = widgetManager,
): Promise<boolean> {
  return device.isiOS() ? brand.areWidgetsSupported() : widgets.canPlaceWidgets();
}, false);
