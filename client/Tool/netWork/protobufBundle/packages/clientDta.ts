/** Data that the client keeps on the server. */
export const clientDta = {
  ClientDataReq: {
    data: 'string = 1', // JSON text
  },
  ClientDataResp: { data: 'string = 1' },
} as const;
