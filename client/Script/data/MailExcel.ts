/*
 * Mail templates whose title and text are language keys made from the id; mail 0 passes a text key
 * of its own.
 */
import type { MailRow } from './economy/rows';
import type { Table } from './Table';

const template = (id: number, desc = `MailExcel_mail__mail_desc_${id}`): MailRow => ({
  type: 1,
  time: 30,
  title: `MailExcel_mail_title_${id}`,
  from: 'MailExcel_mail_from_0',
  desc,
});

const mail: Table<MailRow> = {
  0: template(0, 'MailExcel_mail_desc_0'),
  1: template(1),
  3: template(3),
  201: template(201),
  202: template(202),
};

export default { mail };
