import { register } from 'engine';
import { ADMgr } from 'client/Script/game/manager/ADMgr';
import { TemplateUI } from './TemplateUI';

/** Stands in for a rewarded video where there is none: a button for each way in which a video can end. */
export class ADUI extends TemplateUI {
  touchOK(): void {
    ADMgr.ins.onPlayVideoFinish('watched');
    this.closeUI();
  }

  touchFail(): void {
    ADMgr.ins.onPlayVideoFail('failed');
    this.closeUI();
  }

  touchCancel(): void {
    ADMgr.ins.onPlayVideoCancel('cancelled');
    this.closeUI();
  }
}

register('ADUI', ADUI);
