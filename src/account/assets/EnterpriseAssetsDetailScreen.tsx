import { useDetailLoader } from '@pelloq/business/detail-loader';
import { Colors } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { useGalleryModal } from '@pelloq/gallery';
import { Image } from '@pelloq/media/image';
import { Query } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes/types';
import { validityOf } from './qualification';
import { useQualificationDetail, useQualificationTypes } from './useEnterpriseAssets';

export function EnterpriseAssetsDetailScreen({
  route: {
    params: { code },
  },
}: RootScreenProps<'EnterpriseAssetsDetailScreen'>) {
  const { enums } = useQualificationTypes();
  const { getDetail } = useQualificationDetail(code);
  const loader = useDetailLoader(getDetail);
  const asset = loader.data ?? { code };
  const { show, renderModal } = useGalleryModal();

  return (
    <View style={styles.page}>
      <Query queryResult={loader}>
        <ScrollView contentContainerStyle={styles.content}>
          <Card title="基础信息">
            <TitleValueRow title="企业资质类型" value={enums.find(type => type.code === asset.qualifyType)?.desc} />
            <TitleValueRow title="企业资质名称" value={asset.qualifyName} />
            <TitleValueRow title="资质证书编号" value={asset.licenceNo} selectable />
            <TitleValueRow title="资质等级" value={asset.qualifyGradeName} empty="--" />
            <TitleValueRow title="证书有效期" value={validityOf(asset)} empty="--" />
            <TitleValueRow title="上传时间" value={asset.updateTime} />
          </Card>
          <Card title="相关证书">
            <View style={styles.certificates}>
              {asset.certificateList?.map(({ fileKey, url }, index) => (
                <Touchable
                  key={fileKey}
                  role="button"
                  aria-label={`证书${index + 1}`}
                  onPress={() => show({ data: [{ type: 'image', uri: url }] })}
                >
                  <Image source={{ uri: url }} style={styles.certificate} />
                </Touchable>
              ))}
            </View>
          </Card>
        </ScrollView>
      </Query>
      {renderModal()}
    </View>
  );
}

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { gap: 12, padding: 12 },
  card: { gap: 10, padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  certificates: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  certificate: { width: 103, height: 120, borderRadius: 4 },
});
