/*
 * Fetches the schema of a bill page and hands it to the low-code viewer. At module load one origin
 * is combined with the paths from the settings, for the application context, the file server and
 * the viewer's props. Bill draws nothing until the schema arrives; then a button runs the form's
 * checks through the viewer's ref and shows the result.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { setFssServerUrl } from '@pelloq/fss/servers';
import { tokenHeaders } from '@pelloq/http/client';
import { Viewer, type ViewerHandle } from '@pelloq/page-viewer';
import { Toast } from '@pelloq/ui-kit/toast';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import settings from '../../settings/sandbox.json';
import { SampleButton } from '../Sample';
import { WithSandbox } from '../WithSandbox';

// "?sandbox=4011" in the URL selects another port than the default.
const origin = `http://localhost:${new URLSearchParams(window.location.search).get('sandbox') ?? 4010}`;
const auditUrl = origin + settings.auditUrl;
/**
 * The spread comes first so that the full URLs replace the bare paths. common is replaced as a
 * whole, not merged, which is why Bill reads apikey from settings.
 */
const application = {
  config: {
    ...settings,
    env: 'development',
    auditUrl,
    common: { prewFileHost: origin + settings.common.prewFileHost },
    pageTracking: { prd: origin + settings.pageTracking.prd },
  },
  // Shows the target of a navigation command instead of leaving the page.
  cmdNavigation: async (command: { data: { url: string } }) => Toast.info(command.data.url),
} as unknown as ApplicationValue;

// Done at module load, so the address is set before the viewer first renders.
setFssServerUrl(origin + settings.fss.url);

export const title = 'Low-code pages';

/** A bill page with every low-code element. Its data comes from fast, slow and failing endpoints. */
export function Page() {
  return (
    <WithSandbox>
      <ApplicationContext value={application}>
        <Bill />
      </ApplicationContext>
    </WithSandbox>
  );
}

function Bill() {
  const [schema, setSchema] = useState<ComponentProps<typeof Viewer>['schema']>();
  const viewer = useRef<ViewerHandle>(null);

  // Fetches once per mount. The second argument of then receives a failed request as well as
  // invalid JSON; in both cases the schema stays undefined.
  useEffect(() => {
    fetch(`${origin}/pages/bill-page.json`)
      .then(answer => answer.json())
      .then(setSchema, Toast.fail);
  }, []);

  // Must come after the hooks, which React requires to run in the same order on each render.
  if (!schema) return null;
  return (
    <ScrollView>
      <Viewer
        ref={viewer}
        schema={schema}
        env="qa"
        customPropsData={{ url: auditUrl, oss: origin + settings.fileUrl, bizId: '910005' }}
        axiosHeaders={tokenHeaders({}, settings.common.apikey)}
      />
      <SampleButton
        name="Check the form"
        onPress={() => Toast.info(viewer.current?.checker.fetchAllCheck() ? '通过' : '未通过')}
      />
    </ScrollView>
  );
}
