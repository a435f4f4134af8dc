/*
 * Works out the edition from whether the game runs natively and on which system, and picks the
 * edition's server addresses by it.
 */
import { device } from 'client/Tool/device';
import { GamePlatform, PayPlatform } from 'client/Script/data/GameConfig';
import { ServerConfig } from 'client/Script/data/ServerConfig';

// What the game runs on, and the servers that are meant for it.

export function getGamePlatform(): GamePlatform {
  // Comes before the system is asked: iOS without a native host also gets ANDROID_H5PAY.
  if (!device.isNative) return GamePlatform.ANDROID_H5PAY;
  return device.system === 'ios' ? GamePlatform.APPLE : GamePlatform.ANDROID_GOOGLE;
}

export function getPayPlatform(): PayPlatform {
  const store = device.system === 'ios' ? PayPlatform.APPLE : PayPlatform.ANDROID_GOOGLE;
  const platform = device.isNative ? store : PayPlatform.ANDROID_H5PAY;
  console.log('getPayPlatform', platform);
  return platform;
}

/** What the servers know this edition by. */
export function getChannel(): GamePlatform {
  return getGamePlatform();
}

/**
 * The default is worked out at each call, also when a getter below hands on an undefined channel.
 */
const endpoints = (channel: GamePlatform = getGamePlatform()) => ServerConfig.endpoints[channel];

export function getServerListUrl(channel?: GamePlatform): string {
  return endpoints(channel).ServerListUrl;
}
export function getMyLoginServerUrl(channel?: GamePlatform): string {
  return endpoints(channel).historyUrl;
}
export function getRegisterServerUrl(channel?: GamePlatform): string {
  return endpoints(channel).registerUrl;
}
