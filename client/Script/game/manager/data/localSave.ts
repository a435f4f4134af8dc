import { director } from 'engine';
import { decipher, encipher, makeNonce } from 'client/Tool/Cipher';
import { LocalManager } from 'client/Tool/LocalManager';
import { GameConfig } from 'client/Script/data/GameConfig';
import { saveData, saveFromText, saveToText } from './saveData';

const saveKey = 'v1.0.0sdk_corvane_strike';
const keySize = 256;

/** As the storage held it when this page last read or wrote it. */
let seen: string | null = null;

/** Whether another tab has written the save since. An emptied storage has nothing newer. */
export const isNewerSave = (): boolean => ![null, seen].includes(LocalManager.read(saveKey));

/** The save on this device; a fresh one when there is none, or none that can be read. Writes nothing. */
export function loadSave(): saveData {
  const secret = (seen = LocalManager.read(saveKey));
  if (!secret) return new saveData();
  try {
    return saveFromText(decipher(secret, GameConfig.savePassPhrase, keySize));
  } catch {
    return new saveData();
  }
}

export function storeSave(save: saveData): void {
  const nonce = makeNonce(director.clock.now(), director.chance.next());
  LocalManager.write(saveKey, encipher(saveToText(save), GameConfig.savePassPhrase, keySize, nonce));
  seen = LocalManager.read(saveKey);
}
