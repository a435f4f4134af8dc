import type { Node, Sprite } from 'engine';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { MissionRow } from 'client/Script/data/economy/rows';
import MissionExcel from 'client/Script/data/MissionExcel';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { type Mission, MissionState, type MissionType } from 'client/Script/game/util/missions';

/** What the cells of the mission lists share: a mission, how far it has come, and one button at most. */
export abstract class MissionCell extends BaseScrollViewItem {
  /** Pictures for what missions count, by mission type, and where they show. */
  icons: Record<number, string> = {};
  icon!: Sprite;
  /** The row's pictures, by the mission's state. */
  frames: string[] = [];
  bg!: Sprite;

  // What was drawn last.
  index = -1;
  state = -1;
  progress = -1;
  missionId = -1;
  /** The jump that leads to where the mission is done; 0 for none. */
  id = 0;

  protected abstract get buttons(): { go: Node; claim: Node; done: Node };

  /** Shows all but the button. */
  protected abstract draw(row: MissionRow, isReached: boolean): void;

  refresh(record: Mission, index: number): void {
    if (this.isDrawn(record, index)) return;
    const row = MissionExcel.mission[record.missionId];
    if (!row) return;
    const isReached = Number(record.progress) >= row.num;
    if (isReached) record.progress = String(row.num);
    this.index = index;
    this.state = record.state;
    this.progress = Number(record.progress);
    this.missionId = record.missionId;
    this.id = MissionExcel.missionType[row.missionTypeId]?.jumpID ?? 0;
    this.icon.picture = this.icons[row.missionTypeId] ?? '';
    this.bg.picture = this.frames[this.state] ?? '';
    this.draw(row, isReached);
    this.showButton(isReached);
  }

  protected isDrawn({ state, progress, missionId }: Mission, index: number): boolean {
    return (
      index === this.index &&
      state === this.state &&
      Number(progress) === this.progress &&
      missionId === this.missionId
    );
  }

  private showButton(isReached: boolean): void {
    const { go, claim, done } = this.buttons;
    const canClaim = isReached && this.state === MissionState.complete;
    const isClaimed = isReached && this.state === MissionState.claimed;
    claim.active = canClaim;
    done.active = isClaimed;
    go.active = !canClaim && !isClaimed && this.id > 0;
  }

  protected nameOf({ taskName, num, condition }: MissionRow): string {
    const name = i18nMgr.t(taskName);
    return this.extractAndReplaceContent(name, num, Boolean(condition), condition);
  }

  extractAndReplaceContent = extractAndReplaceContent;

  touchJump(): void {
    knownScreen('MainUI')?.jumoToGame(this.id);
  }

  /** Claims all missions of a kind that are complete. */
  protected claimAll(type: MissionType, param = '0'): void {
    void WskMgr.ins.sendMissionAllFinish(type, param);
  }
}
