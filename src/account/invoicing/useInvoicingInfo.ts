import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useWrite, writing } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

const company = '/ifs/ostrel/app/client/v1/company';

/** What stands on the invoices that the user's company gets. */
export type InvoicingInfo = {
  name?: string;
  unifiedSocialCode?: string;
  registAddress?: string;
  billPhone?: string;
  basicAccountBank?: string;
  basicAccountAccount?: string;
};

export function useInvoicingInfo(givenPhone = '') {
  const navigation = useNavigation();
  const request = useHttpClient<ResponseEnvelope<InvoicingInfo>>({
    name: 'ucenter',
    url: `${company}/getInvocingInfo`,
  });
  const post = useHttpClient(writing({ name: 'ucenter', url: `${company}/editBillPhone` }));

  // Another number given to the screen takes the place of what has been typed.
  const [typed, setTyped] = useState({ givenPhone, phone: givenPhone });
  const phone = typed.givenPhone === givenPhone ? typed.phone : givenPhone;

  const { run: onPressEditPhone, running: isSaving } = useWrite(
    async (billPhone: string, callBack?: (phone: string) => void) => {
      dataOf((await post({ data: { billPhone } })).data);
      Toast.success('修改电话成功');
      callBack?.(billPhone);
      navigation.goBack();
    },
    { keepsRows: true },
  );

  return {
    getInfo: async () => dataOf((await request()).data),
    phone,
    setPhone: (text: string) => setTyped({ givenPhone, phone: text }),
    onPressEditPhone,
    isSaving,
  };
}
