import type { PageSchema } from '@pelloq/low-code-core';
import type { ViewerHandle } from '@pelloq/page-viewer';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApprovalViewer } from '../bill/ApprovalViewer';
import { Colors } from '../colors';

const page: PageSchema = {
  id: 'Page',
  component: 'Page',
  children: [
    {
      id: 'sample',
      component: 'Input',
      props: { fieldName: 'sample', label: '合同名称', labelPos: 'row', status: 'readonly' },
    },
  ],
};

/** A single element of a low-code page, filled from outside. */
export function LowCodeTest() {
  const viewer = useRef<ViewerHandle>(null);
  useEffect(() => viewer.current?.setFormData({ sample: { value: '武汉光谷科创中心项目螺纹钢采购合同' } }), []);

  return (
    <View style={styles.page}>
      <ApprovalViewer ref={viewer} schema={page} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.White },
});
