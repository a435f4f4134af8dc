import { WireBuffer } from './netWork/WireBuffer';

/**
 * The envelope around every message of the game socket. A field that is set is written, zero and empty ones
 * too; a decoded envelope lacks the fields that the frame lacks.
 */
export interface MyExternalMessage {
  /** 0 for a heartbeat, 1 for everything else. */
  cmdCode?: number;
  protocolSwitch?: number;
  /** Command and sub-command in one number, see `CmdMgr`. */
  cmdMerge?: number;
  /** 0 for success, else a code of `ErrorCodeConfig`. */
  responseStatus?: number;
  /** The server's own words about a failure, for the log. */
  validMsg?: string;
  /** The message inside. */
  dataContent?: Uint8Array;
}

export function encodeEnvelope(envelope: MyExternalMessage): Uint8Array {
  const { cmdCode, protocolSwitch, cmdMerge, responseStatus, validMsg, dataContent } = envelope;
  const buffer = new WireBuffer();
  [cmdCode, protocolSwitch, cmdMerge].forEach((value, index) => {
    if (value == null) return;
    buffer.writeByte((index + 1) << 3);
    buffer.writeInt32(value);
  });
  if (responseStatus != null) {
    buffer.writeByte(0x20);
    buffer.writeVarint32((responseStatus << 1) ^ (responseStatus >> 31));
  }
  if (validMsg != null) {
    buffer.writeByte(0x2a);
    buffer.writeText(validMsg);
  }
  if (dataContent != null) {
    buffer.writeByte(0x32);
    buffer.writeBytes(dataContent);
  }
  return buffer.finish();
}

/** Throws on bytes that end too early or can't be skipped. `dataContent` is a view of the given bytes. */
export function decodeEnvelope(bytes: Uint8Array): MyExternalMessage {
  const buffer = WireBuffer.over(bytes);
  const envelope: MyExternalMessage = {};
  while (buffer.offset < buffer.limit) {
    const tag = buffer.readVarint32();
    switch (tag >>> 3) {
      case 0:
        return envelope;
      case 1:
        envelope.cmdCode = buffer.readVarint32();
        break;
      case 2:
        envelope.protocolSwitch = buffer.readVarint32();
        break;
      case 3:
        envelope.cmdMerge = buffer.readVarint32();
        break;
      case 4: {
        const zigzag = buffer.readVarint32();
        envelope.responseStatus = (zigzag >>> 1) ^ -(zigzag & 1);
        break;
      }
      case 5:
        envelope.validMsg = buffer.readText();
        break;
      case 6:
        envelope.dataContent = buffer.readBytes();
        break;
      default:
        buffer.skip(tag & 7);
    }
  }
  return envelope;
}
