export * from './backdrops';
export * from './buttons';
export * from './cells';
export { ColorButton, type ButtonColor } from './ColorButton';
export * from './controls';
export * from './frames';
export { group } from './group';
export * from './hall';
export * from './motion';
export { icon, kit } from './names';
export {
  caption,
  iconSprite,
  iconText,
  looks,
  powerText,
  type CaptionProps,
  type LookName,
  type Words,
} from './text';
export { withHint } from './withHint';
