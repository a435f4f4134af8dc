import * as addresses from './addresses';
import * as equipLabels from './equipLabels';
import * as orders from './orders';
import * as platform from './platform';
import * as rectangles from './rectangles';
import * as toasts from './toasts';

/**
 * Helpers between the game's rules and the device, the servers and the screen. The topics that import managers
 * export functions alone: this module may be loaded in a circle before them.
 */
export const GameUtil = { ...toasts, ...orders, ...platform, ...addresses, ...rectangles, ...equipLabels };
