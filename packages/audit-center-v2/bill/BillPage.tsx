import { useApplicationContext } from '@pelloq/application';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query } from '@pelloq/ui-kit/query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ApprovalViewer, fetchViewer } from './ApprovalViewer';
import { billProps, pageEnvironment } from './billProps';
import { isEmptyPage, readSchema, useBillTemplate } from './useBillTemplate';

export type BillPageProps = {
  formCode: string;
  orgCode?: string;
  /** JSON text of a record that the page is told. */
  customProps?: string;
};

/** The business bill behind an approval, as its organisation shows it. */
export function BillPage({ formCode, orgCode, customProps }: BillPageProps) {
  const { config, environment } = useApplicationContext();
  const { itemValue, ...template } = useBillTemplate(formCode, orgCode);
  const page = readPage();
  useEffect(fetchViewer, []);

  function readPage() {
    try {
      return { schema: readSchema(itemValue), props: billProps({ config, environment }, customProps) };
    } catch {
      return undefined;
    }
  }

  const isFirstLoad = template.loading && !itemValue;
  return (
    <Query queryResult={{ ...template, loading: isFirstLoad }}>
      {page && !isEmptyPage(page.schema) ? (
        <ApprovalViewer
          // A page keeps its state, which belongs to one bill.
          key={`${formCode} ${orgCode} ${customProps}`}
          env={pageEnvironment(environment)}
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
