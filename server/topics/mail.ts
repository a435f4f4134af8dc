/*
 * Sends mails with things attached, hands the attachments out and deletes mails that are finished.
 * A mail lives in `state.mails`: it starts with `receiveTime` 0, gets the time of its opening, and
 * may then be deleted. Times are in seconds, and one that has reached its `endTime` counts as
 * expired for both handlers.
 */
import MailExcel from 'client/Script/data/MailExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import CommonExcel from 'client/Script/data/CommonExcel';
import { on } from '../commands';
import { ensure, Status } from '../Refusal';
import { planeInfo } from '../rules/planes';
import type { Turn } from '../Turn';

const { email } = bundle;

type EmailInfo = Message<'email.EmailInfo'>;
type Attachments = Partial<Pick<EmailInfo, 'reward' | 'equips' | 'planes'>>;

/**
 * The row of the mail table that gives the lifetime; it is also sent as `emailId`.
 */
const template = 0;
const day = 86_400;

export function sendMail(turn: Turn, { reward = [], equips = [], planes = [] }: Attachments): void {
  const { state, now } = turn;
  // Comes before the id is counted up. With a limit of 50, the 50th mail still fits and the 51st
  // is refused.
  ensure(state.mails.length < CommonExcel.common.mailLimit, Status.mailboxFull);
  // The id is one more than the last, and deleting mails does not lower that counter, so ids do
  // not come back. A `time` of 7 in the table ends the mail 604,800 seconds from now.
  const mail: EmailInfo = {
    id: ++state.lastMailId,
    emailId: template,
    endTime: now + MailExcel.mail[template]!.time * day,
    sendTime: now,
    receiveTime: 0,
    // Nothing to claim: it counts as received when it is opened.
    free: !reward.length && !equips.length && !planes.length,
    title: '',
    content: '',
    replaceData: [],
    reward,
    equips,
    planes,
  };
  state.mails.push(mail);
  turn.push(CmdData.EmailNoticeSubCmd, email.EmailInfo.encode(mail));
}

/**
 * Pieces of equipment are added whole, while planes go in as items, one of each, under their plane
 * id.
 */
function open({ gains }: Turn, { reward, equips, planes }: EmailInfo): void {
  for (const piece of equips) gains.addPiece(piece);
  gains.add(planes.map(({ planeId }) => ({ id: planeId, num: 1 })));
  gains.add(reward);
}

export const mail = [
  on(
    CmdData.EmailReceiveRewardSubCmd,
    email.EmailReceiveRewardReq,
    email.EmailReceiveRewardResp,
    (turn, { emailIds }) => {
      const { state, gains, now } = turn;
      // Ids that are unknown or already received drop out quietly. The request is refused just
      // when none is left.
      const opened = state.mails.filter(({ id, receiveTime }) => emailIds.includes(id) && !receiveTime);
      ensure(opened.length, Status.noMailReward);
      for (const each of opened) {
        // An expired mail is marked as received all the same, but gives nothing.
        if (each.endTime > now) open(turn, each);
        // `opened` holds the very objects of the state, so this marks the stored mails, and a
        // second request gets nothing from them.
        each.receiveTime = now;
      }
      turn.countsFollow = true;
      // The rewards are told as the turn's total, not mail by mail.
      return {
        emailInfos: opened,
        rewardList: {
          items: [...gains.items].map(([id, num]) => ({ id, num })),
          equipInfos: gains.equips,
          planeInfos: gains.planes.map((planeId) => planeInfo(state, planeId)),
          gemInfos: [],
        },
      };
    },
  ),

  on(CmdData.EmailDeleteSubCmd, email.EmailDeleteReq, email.EmailDeleteResp, ({ state, now }, request) => {
    // A mail with an unclaimed attachment stays until it expires; the reply names just the ids
    // that are gone.
    const isDone = ({ free, receiveTime, endTime }: EmailInfo) => free || receiveTime > 0 || endTime <= now;
    const deleted = state.mails.filter((each) => request.emailIds.includes(each.id) && isDone(each));
    ensure(deleted.length, Status.noSuchMail);
    state.mails = state.mails.filter((each) => !deleted.includes(each));
    return { emailIds: deleted.map(({ id }) => id) };
  }),
];
