import { register } from 'engine';
import { TemplateUI } from './TemplateUI';

type Report = 'onPlayVideoFinish' | 'onPlayVideoFail' | 'onPlayVideoCancel';

/** Stands in for a rewarded video where there is none: a button for each way in which a video can end. */
export class ADUI extends TemplateUI {
  touchOK(): void {
    this.end('onPlayVideoFinish', 'watched');
  }

  touchFail(): void {
    this.end('onPlayVideoFail', 'failed');
  }

  touchCancel(): void {
    this.end('onPlayVideoCancel', 'cancelled');
  }

  /** Reports as the device's video player does: through the callbacks that the game has given it. */
  private end(report: Report, text: string): void {
    const callbacks = globalThis as Partial<Record<Report, (text: string) => void>>;
    callbacks[report]?.(text);
    this.closeUI();
  }
}

register('ADUI', ADUI);
