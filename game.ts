// Joins engine, client and content.
import { bundles, director, input } from 'engine';
import { publishScene } from 'engine/draw/inspect';
import { joinWayBack } from 'engine/draw/wayBack';
import { GameLanch } from 'client/Script/GameLanch';
import { ADMgr } from 'client/Script/game/manager/ADMgr';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { hearDeviceId } from 'client/Script/launch/application';
import { goBack } from 'client/Script/launch/goBack';
import { gameDefine } from 'client/Tool/gameDefine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { RegisterHandlerMgr } from 'client/Tool/netWork/RegisterHandlerMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { defineBundles } from 'content/bundles';
import { loadFonts } from 'content/fonts/loadFonts';
import { mainScene } from 'content/scene';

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
  /** Begins a level at once, whichever the player has reached. The server doesn't hear of it. */
  fight(level: number): void {
    GameMgr.ins.gameFightMode = FightModeEnum.MAIN;
    GameLanch.ins.againGame(level);
  },
});

hearDeviceId();
defineBundles();
RegisterHandlerMgr.ins.registCmd();
// On their way already; the start-up sees to those that don't arrive.
for (const name of ['resources', 'YuZhiTi', 'TeXiao', 'Audio', 'GamePictures']) {
  bundles.load(name).catch(() => {});
}
i18nMgr.loadLetters = loadFonts;

if (new URLSearchParams(location.search).has('inspect')) publishScene(insides());

/** Brings what the first screen can't do without. */
export const load = () => Promise.all([i18nMgr.ready(), bundles.load('resources')]);

export function start(): void {
  director.run(mainScene());
  joinWayBack(goBack);
}
