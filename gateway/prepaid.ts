const byVendor: Record<string, (id: string) => object> = {
  1: (id) => ({ aliPrepayId: id }),
  2: (id) => ({
    wxAppId: 'wx0000000000000000',
    wxMchId: '1000000000',
    wxPrepayId: id,
    wxNonceStr: 'nonce',
    wxTimeStamp: '1735689600',
    wxSign: 'sign',
  }),
  5: (id) => ({
    ttAppid: 'tt0000000000000000',
    ttPartnerid: '1000000000',
    ttPrepayId: id,
    ttPackage: 'package',
    ttNonceStr: 'nonce',
    ttTimeStamp: '1735689600',
    ttSign: 'sign',
  }),
};

/** An order's id, where the vendor of that number looks for it: 1 Alipay, 2 WeChat, 5 Douyin. */
export const prepaid = (vendor: unknown, id: string) => byVendor[String(vendor)]?.(id);
