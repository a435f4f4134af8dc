// Starts the game.
import { bundles, director, input, type PictureIndex, pictures } from 'engine';
import { startPage } from 'engine/draw/startPage';
import { joinWayBack } from 'engine/draw/wayBack';
import { ADMgr } from 'client/Script/game/manager/ADMgr';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { hearDeviceId } from 'client/Script/launch/application';
import { goBack } from 'client/Script/launch/goBack';
import { gameDefine } from 'client/Tool/gameDefine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { RegisterHandlerMgr } from 'client/Tool/netWork/RegisterHandlerMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { defineBundles } from 'content/bundles';
import { loadFonts } from 'content/fonts/loadFonts';
import { mainScene } from 'content/scene';

async function loadPictures(): Promise<void> {
  const index = await fetch('content/pictures.json');
  if (!index.ok) throw new Error(`The pictures' index is missing: ${index.status}`);
  pictures.addIndex((await index.json()) as PictureIndex, 'content/');
}

/** What `window.scene` shows besides the scene, for people and tests that look inside. */
const insides = () => ({
  ...{ director, input, gameDefine },
  ...{
    ADMgr: ADMgr.ins,
    BuyMgr: BuyMgr.ins,
    DataMgr: DataMgr.ins,
    GameMgr: GameMgr.ins,
    ResMgr: ResMgr.ins,
    ServerMgr: ServerMgr.ins,
  },
  ...{ UIMgr: UIMgr.ins, WskMgr: WskMgr.ins },
});

hearDeviceId();
defineBundles();
RegisterHandlerMgr.ins.registCmd();
// On their way while the page is made ready; the start-up sees to those that don't arrive.
for (const name of ['resources', 'YuZhiTi', 'TeXiao', 'Audio', 'GamePictures']) {
  bundles.load(name).catch(() => {});
}
i18nMgr.loadLetters = loadFonts;

const trouble = document.querySelector<HTMLElement>('#trouble')!;

/** Brings what the game can't start without. While the line is broken, the page says so. */
async function insist(load: () => Promise<unknown>): Promise<void> {
  for (;;) {
    try {
      await load();
      return;
    } catch (error) {
      console.warn(error);
      trouble.hidden = false;
      await new Promise((go) => setTimeout(go, 1000));
    }
  }
}

const isInspected = new URLSearchParams(location.search).has('inspect');
try {
  await Promise.all([
    startPage(document.querySelector('#game')!, { inspect: isInspected && insides() }),
    insist(loadPictures),
    i18nMgr.ready(),
    insist(() => bundles.load('resources')),
  ]);
  trouble.hidden = true;
  director.run(mainScene());
  joinWayBack(goBack);
} catch (error) {
  trouble.hidden = false;
  throw error;
}
