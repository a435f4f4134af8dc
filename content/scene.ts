import { node, part } from 'engine';
import { starGuide } from 'client/GuideEngine/starGuide';
import { GameLanch } from 'client/Script/GameLanch';
import { FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { guideLayer } from './resources/guide';

/** Where a build is made for a native host, `tools/manifest.ts` writes it. */
const manifest = 'project.manifest';

/** Above the screens of the hall and of the battle. */
const guideFloor = 90;

/** The scene that the game runs in: all screens are opened on its canvas. */
export const mainScene = () =>
  node('scene', {}, [
    node('Canvas', {
      with: [
        new FingerMgr(),
        part(starGuide, { PREFAB: guideLayer, zIndex: guideFloor }),
        part(GameLanch, { isHotUpdate: true, manifest }),
      ],
    }),
  ]);
