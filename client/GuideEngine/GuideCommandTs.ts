import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Continuation, GuideStepRecord } from 'client/Script/game/guide/GuideTask';
import type { GuideRunnerTs } from './GuideRunnerTs';

type Command = (guide: GuideRunnerTs, step: GuideStepRecord, done: Continuation) => void;

/** What a step of the guide can do, by the name that it gives. */
export const GuideCommandTs: Record<string, Command | undefined> = {
  /** A finger drags from one node to another, over and over, until the step's event comes. */
  fingerToNode(guide, step, done) {
    const { command, eventName } = step;
    guide.setMaskOpacity(step.bgOpacity || 200);
    showBubble(guide, step);
    guide._targetNode = null;
    if (step.audio) guide.playAudio(step.audio);
    guide.find(command.args, (from) => {
      if (!from) return done();
      guide.nottouch = true;
      guide.setMaskOpacity(1);
      guide.find(command.args_end, (to) => {
        if (!to) return done();
        const end = () => {
          guide._targetNode = from;
          done();
        };
        guide.fingerDrag(from, to, end, !command.notlight, eventName);
        if (guide.getTask()?.autorun) guide.touchSimulation(from);
      });
    });
  },
};

function showBubble(guide: GuideRunnerTs, { PBtext, i18n, showPBY, PBslow }: GuideStepRecord): void {
  if (PBtext) guide.showPB(i18n ? i18nMgr.t(PBtext) : PBtext, showPBY, PBslow);
  else guide.hidePB();
}
