import { useApplicationContext } from '@pelloq/application';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query } from '@pelloq/ui-kit/query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ApprovalViewer, preloadLowCodeViewer } from './ApprovalViewer';
import { getApprovalDocumentPageProps, toLowCodeEnvironmentName } from './billProps';
import { isPageSchemaEmpty, parsePageSchema, useBillTemplate } from './useBillTemplate';

export type BillPageProps = {
  formCode: string;
  orgCode?: string;
  /** Additional props for the page, as a JSON string of an object. */
  customProps?: string;
};

/** Low-code page with the document (bill) that has to be approved. Each organization can have its own page template. */
export function BillPage({ formCode, orgCode, customProps }: BillPageProps) {
  const { config, environment } = useApplicationContext();
  const { itemValue, ...template } = useBillTemplate(formCode, orgCode);
  const page = parsePage();
  useEffect(preloadLowCodeViewer, []);

  function parsePage() {
    try {
      return {
        schema: parsePageSchema(itemValue),
        props: getApprovalDocumentPageProps({ config, environment }, customProps),
      };
    } catch {
      return undefined;
    }
  }

  const isFirstLoad = template.loading && !itemValue;
  return (
    <Query queryResult={{ ...template, loading: isFirstLoad }}>
      {page && !isPageSchemaEmpty(page.schema) ? (
        <ApprovalViewer
          // Resets the page's state when another document is displayed.
          key={`${formCode} ${orgCode} ${customProps}`}
          env={toLowCodeEnvironmentName(environment)}
          schema={page.schema}
          customPropsData={page.props}
        />
      ) : (
        <EmptyView
          status={page ? 'normal' : 'error'}
          title={page ? '暂无单据内容' : '单据内容无法识别'}
          style={styles.notice}
        />
      )}
    </Query>
  );
}

const styles = StyleSheet.create({
  notice: { flex: undefined, paddingVertical: 24 },
});
