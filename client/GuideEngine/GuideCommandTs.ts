import { director, type Node } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Continuation, GuideStepRecord } from 'client/Script/game/guide/GuideTask';
import type { GuideRunnerTs } from './GuideRunnerTs';
import { eachSeries } from './series';

type Command = (guide: GuideRunnerTs, step: GuideStepRecord, done: Continuation) => void;

/** Milliseconds for which a guide that plays by itself shows a text. */
const readingTime = 500;
const nextLook = 50;

/** What a step of the guide can do, by the name that it gives. */
export const GuideCommandTs: Record<string, Command | undefined> = {
  /** Waits until the player has touched a node. */
  waitTouch(guide, { command }, done) {
    guide.find(command.args, (node) => {
      if (!node) return done();
      guide._targetNode = node;
      guide.waitForTouch(node, done);
      playAlong(guide, node);
    });
  },

  /** Points at a node until the player has touched it. */
  finger(guide, step, done) {
    const { command, audio, touchaudio } = step;
    prepare(guide, step, 200);
    guide.find(command.args, (node) => {
      const wait = () => {
        if (!node) return done();
        guide._targetNode = node;
        guide.nottouch = Boolean(command.nottouch);
        if (guide.nottouch) {
          guide.setMaskOpacity(1);
          return done();
        }
        guide.waitForTouch(node, () => {
          if (audio) guide.stopAudio();
          if (touchaudio) guide.playAudio(touchaudio);
          guide.showPB();
          guide.setMaskOpacity(1);
          done();
        });
      };
      guide.fingerToNode(node, wait, !command.notlight, !command.notfinger, step.eventName);
      if (node) playAlong(guide, node);
    });
  },

  /** A finger drags from one node to another, over and over, until the step's event comes. */
  fingerToNode(guide, step, done) {
    const { command, eventName } = step;
    prepare(guide, step, 200);
    guide.fillHightLight(step.HLNode?.args);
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
        playAlong(guide, from);
      });
    });
  },

  /** Says one thing after another; a tap shows the rest of a text, the next one moves on. */
  text(guide, step, done) {
    const { command, audio, i18n, slowtext } = step;
    const texts = [command.args ?? []].flat().map(String);
    const isPlaying = guide.getTask()?.autorun;
    prepare(guide, step, 200);
    guide.fillHightLight(step.HLNode?.args);
    setTouches(guide, command.nottouch);
    const say = (text: string, next: Continuation) => {
      let isConfirmed = false;
      const confirm = () => {
        if (isConfirmed || !guide.valid) return;
        isConfirmed = true;
        if (audio) guide.stopAudio();
        guide.textSkipped = false;
        guide.clearShowCallBack();
        next();
      };
      const go = () => {
        if (!guide.runtext) return confirm();
        guide.stopSlowText();
        guide.textSkipped = true;
      };
      guide.showText(i18n ? i18nMgr.t(text) : text, go, slowtext);
      if (isPlaying) director.clock.after(readingTime, confirm);
    };
    eachSeries(texts, say, () => {
      guide.hideText();
      done();
    });
  },

  /** Points at a node until the step's event comes. */
  fingerWait(guide, step, done) {
    const { command, eventName } = step;
    prepare(guide, step, 100);
    setTouches(guide, command.nottouch);
    guide.fillHightLight(step.HLNode?.args);
    guide.find(command.args, (node) => {
      if (!node) return done();
      guide.fingerOnNode(node, () => guide.waitFor(eventName, done), !command.notlight);
    });
  },

  /** Waits until nothing plays on a node any more. */
  waitAnimationOk(guide, step, done) {
    guide.isAnimationOk(String(step.command.args ?? ''), (isOver) => {
      if (isOver) return done();
      director.clock.after(nextLook, () => guide.valid && GuideCommandTs.waitAnimationOk!(guide, step, done));
    });
  },
};

/** What most commands begin with. */
function prepare(guide: GuideRunnerTs, step: GuideStepRecord, darkness: number): void {
  const { PBtext, i18n, showPBY, PBslow, audio } = step;
  guide.setMaskOpacity(step.bgOpacity || darkness);
  if (PBtext) guide.showPB(i18n ? i18nMgr.t(PBtext) : PBtext, showPBY, PBslow);
  else guide.hidePB();
  guide._targetNode = null;
  if (audio) guide.playAudio(audio);
}

function setTouches(guide: GuideRunnerTs, nottouch: boolean | number = false): void {
  if (Number(nottouch) <= 1) guide.nottouch = Boolean(nottouch);
}

/** A guide that plays by itself touches the node for the player. */
function playAlong(guide: GuideRunnerTs, node: Node): void {
  if (guide.getTask()?.autorun) guide.touchSimulation(node);
}
