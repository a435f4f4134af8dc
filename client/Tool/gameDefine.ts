import { director, stopTweens } from 'engine';
import { captureScreenToFile } from './captureScreenToFile';
import { device } from './device';
import * as dice from './dice';
import * as cells from './define/cells';
import * as decimals from './define/decimals';
import * as geometry from './define/geometry';
import * as groups from './define/groups';
import * as lists from './define/lists';
import * as nodes from './define/nodes';
import * as numbers from './define/numbers';
import * as shaders from './define/shaders';
import * as times from './define/times';
import * as values from './define/values';

/**
 * The whole toolbox, for code outside this game. The game itself takes tools from their own modules.
 */
export const gameDefine = {
  ...cells,
  ...values,
  ...lists,
  ...dice,
  ...times,
  ...decimals,
  ...numbers,
  ...geometry,
  ...nodes,
  ...shaders,
  ...groups,

  /** Now, when no time is given. */
  printDate: (milliseconds?: number): string => times.printDate(milliseconds || director.clock.now()),
  stopObjTween: (target: object): void => stopTweens(target),
  vibrate: (milliseconds = 1000): void => device.vibrate(milliseconds),
  captureScreenToFile,
};
