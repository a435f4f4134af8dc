import { type Node, register, stopTweens, tween } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { TemplateUI } from './TemplateUI';

/** Says that the connection is lost: with a button to try again, or a turning ball while that is under way. */
export class netUI extends TemplateUI {
  btn_out!: Node;
  ball!: Node;

  override onLoad(): void {
    this.btn_out = this.at('all/btn_out');
    this.ball = this.at('all/ball');
  }

  override start(): void {
    stopTweens(this.ball);
    this.ball.angle = 0;
    tween(this.ball)
      .to(1, { angle: 360 })
      .call(() => (this.ball.angle = 0))
      .forever()
      .start();
  }

  /** True offers the button, false shows that an attempt is under way. */
  setRetryMode(isOffered: boolean): void {
    this.btn_out.active = isOffered;
    this.ball.opacity = isOffered ? 0 : 255;
  }

  touchOut(): void {
    WskMgr.ins.reconnect();
    WskMgr.ins.retryConnect();
  }
}

register('netUI', netUI);
