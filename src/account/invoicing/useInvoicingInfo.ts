/*
 * Loads the company's invoicing details and saves a new billing phone number. The details screen
 * uses the loading half and the edit screen the input and saving half. A save runs in a fixed
 * order: request, toast, callback, then navigation back.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

const company = '/ifs/ostrel/app/client/v1/company';

/** Company details that are printed on its invoices. */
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
  const post = useHttpClient(toWriteRequest({ name: 'ucenter', url: `${company}/editBillPhone` }));

  // A new phone number in the route parameters replaces the user's input.
  const [typed, setTyped] = useState({ givenPhone, phone: givenPhone });
  // Suppose '010-1' was given and the user typed '010-12': the typed text is used. If the
  // parameter becomes '020-5', the stored pair no longer matches and '020-5' is used without an
  // effect or an extra render.
  const phone = typed.givenPhone === givenPhone ? typed.phone : givenPhone;

  const { run: onPressEditPhone, running: isSaving } = useWrite(
    async (billPhone: string, callBack?: (phone: string) => void) => {
      // Throws if the response reports a failure, so none of the steps below run and the user
      // stays on the screen with the input intact.
      getDataOrThrow((await post({ data: { billPhone } })).data);
      Toast.success('修改电话成功');
      // Comes before going back, so the previous screen already has the new number when it
      // reappears.
      callBack?.(billPhone);
      navigation.goBack();
    },
    { keepsRows: true },
  );

  return {
    getInfo: async () => getDataOrThrow((await request()).data),
    phone,
    // Stores the text with the number it was based on, which is what the comparison above relies
    // on.
    setPhone: (text: string) => setTyped({ givenPhone, phone: text }),
    onPressEditPhone,
    isSaving,
  };
}
