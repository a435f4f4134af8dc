/*
 * Offers three ways in: a tap on a line, which stores its address and logs in as a tourist, a
 * typed account, or the tourist account kept by DataMgr. Each calls awaitLogin before it starts
 * the login. The rows for the lines are built at the first opening and stay with the screen from
 * then on.
 */
import { EditBox, Label, type Node, type Prefab, register, Toggle } from 'engine';
import { LocalManager } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonRes, { type LoginLine } from 'client/Script/data/CommonRes';
import { GameConfig } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { getLineUrl, setNewNetUrl } from 'client/Script/game/util/addresses';
import { say } from 'client/Script/game/util/say';
import { LoginScreen } from './account/LoginScreen';

const accountKey = 'corvane_test_account';

/** For developers: logs in on any line, with any account. */
export class TestLoginUI extends LoginScreen {
  /** The account. */
  ed!: EditBox;
  /** Holds the lines, one of which is on. */
  tg!: Node;
  item: Prefab | null = null;

  override start(): void {
    // ui_opened is set after a close; running initUI again would add every line a second time.
    if (!this.ui_opened) this.initUI();
  }

  override initUI(): void {
    for (const line of Object.values(CommonRes.loginUrl)) this.addLine(line);
    this.ed.text = LocalManager.read(accountKey) ?? '';
  }

  private addLine(line: LoginLine): void {
    const row = PoolMgr.get(this.item, this.tg);
    if (!row) return;
    // On is the row whose address equals the stored one.
    row.getComponent(Toggle)!.checked = getLineUrl(line) === LoginMgr.getStoredUrlKey();
    row.at('lbl', Label).text = line.name;
    row.on('touchend', () => this.choose(line), this);
  }

  private choose(line: LoginLine): void {
    const address = getLineUrl(line);
    // A line without an address stops here, before anything is stored.
    if (!address) return say('loginUI_closed');
    setNewNetUrl(address);
    LocalManager.write(GameConfig.lineUrlKey, address);
    this.awaitLogin();
    LoginMgr.touristLogin();
  }

  touchEnd(): void {
    const account = this.ed.text;
    if (!account) return say('loginIn_tips');
    // Stored before the login is tried, so initUI can fill it in whatever the outcome.
    if (account !== LocalManager.read(accountKey)) LocalManager.write(accountKey, account);
    WskMgr.ins.firstGame = true;
    this.awaitLogin();
    void WskMgr.ins.login(account);
  }

  touchOffLine(): void {
    this.awaitLogin();
    // Without a tourist account, '-1' is sent in its place.
    void WskMgr.ins.touristLogin(DataMgr.ins.getTouristAccount() || '-1');
  }

  touchcleanData(): void {
    DataMgr.ins.resetLocalData();
  }

  TouchBack(): void {
    UIMgr.createResourceUI('LoginUI');
    this.closeUI();
  }
}

register('TestLoginUI', TestLoginUI);
