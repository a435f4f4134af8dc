/*
 * Builds a full-screen panel on which someone picks by hand how a video ended, as success, failure
 * or cancel, each with a tap name of its own.
 */
import { Align, BlockInput, node, part, prefab, rect } from 'engine';
import { ADUI } from 'client/Script/game/ui/ADUI';
import { cyanButton, goldButton, iconSprite, redButton } from 'content/kit';

const button = { width: 460, height: 110, size: 42 };
/**
 * A new `Align` at each call, so that the root and `bg` each have their own.
 */
const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** For those who build the game: its words are never translated. */
export const videoStandIn = prefab('ADUI', () =>
  node('ADUI', { with: [fill(), new BlockInput(), new ADUI()] }, [
    rect('bg', { color: 0x050b1c, with: [fill()] }),
    iconSprite('sign', 'video', 220, { y: 330 }),
    goldButton('btn_adok', { ...button, text: '播放视频成功', y: 40, tap: 'touchOK' }),
    redButton('btn_adfail', { ...button, text: '播放视频失败', y: -120, tap: 'touchFail' }),
    cyanButton('btn_adcancel', { ...button, text: '播放视频取消', y: -280, tap: 'touchCancel' }),
  ]),
);
