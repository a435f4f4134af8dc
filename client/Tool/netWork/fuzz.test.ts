/*
 * Feeds damaged frames to the envelope and message decoders, and checks that each is either
 * decoded or refused with an `Error`. One valid frame is built once; `damaged` spoils copies of it
 * or makes up bytes, and `attempt` counts the refusals. The test runs `attempt` twice, first to
 * warm up and then between two heap measurements.
 */
import { Chance } from 'engine';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { decodeEnvelope, encodeEnvelope } from '../MyExternalMessage';
import { bundle } from './protobufBundle/bundle';

const { engin, item, mission } = bundle;

const equipInfo = { specialId: 2 ** 40, id: 10002, dress: true, quality: -1 };
const state = engin.IntoGameInfoResp.encode({
  serverTime: 1_900_000_000,
  playerInfo: { name: 'Ace é€😀', allGiveRankMap: [{ key: 1, value: 2 }] },
  playerEquipInfos: { equipWearIds: [{ post: 1, specialId: 7 }], equipInfo: [equipInfo, equipInfo] },
  missionSetInfo: { dayActiveGainList: [20, 40, 300], missionInfos: [{ missionId: 1, progress: '10' }] },
  emailInfos: [{ id: 3, replaceData: ['a', ''], reward: [{ id: 1, num: 5 }], equips: [equipInfo] }],
}).finish();
const frame = encodeEnvelope({ cmdCode: 1, cmdMerge: 0x10003, validMsg: 'ok', dataContent: state });

/** Heap in use, without what nobody holds any more. */
function heldMemory(): number {
  setFlagsFromString('--expose-gc');
  // The flag shows `gc` only in contexts created after it is set, hence the new one.
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed;
}

test('damaged frames are read or refused, and leave nothing behind', () => {
  const chance = new Chance(7);
  const below = (limit: number) => Math.floor(chance.next() * limit);
  const damaged = () => {
    // About three in four are copies of the frame, so that the shared one stays whole; the rest
    // are up to 299 random bytes.
    const bytes = below(4) ? frame.slice() : Uint8Array.from({ length: below(300) }, () => below(256));
    for (let i = below(6); i > 0 && bytes.length; i--) bytes[below(bytes.length)] = below(256);
    return below(3) ? bytes : bytes.subarray(0, below(bytes.length));
  };
  const attempt = (count: number) => {
    let refused = 0;
    for (let i = 0; i < count; i++) {
      const bytes = damaged();
      try {
        // An envelope without content still tests the message decoders: they get the raw bytes.
        const { dataContent = bytes } = decodeEnvelope(bytes);
        for (const type of [engin.IntoGameInfoResp, item.ItemConsumeReq, mission.MissionSetInfo]) {
          type.decode(dataContent);
        }
      } catch (error) {
        expect(error).toBeInstanceOf(Error);
        refused++;
      }
    }
    return refused;
  };
  // What is allocated once, on first use, must not count as growth.
  attempt(2_000);
  const before = heldMemory();
  expect(attempt(20_000)).toBeGreaterThan(5_000);
  expect(heldMemory() - before).toBeLessThan(2_000_000);
});
