/** Helpers between the game's rules and the device, the servers and the screen, topic by topic. */
export * as GameUtil from './helpers';
