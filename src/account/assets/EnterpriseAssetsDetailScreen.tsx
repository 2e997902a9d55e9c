import { useGalleryModal } from '@pelloq/gallery';
import { Colors } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { Image } from '@pelloq/media/image';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { getValidityText } from './qualification';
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
            <TitleValueRow title="证书有效期" value={getValidityText(asset)} empty="--" />
            <TitleValueRow title="上传时间" value={asset.updateTime} />
          </Card>
          <Card title="相关证书">
            <View style={styles.certificates}>
              {asset.certificateList?.map(({ fileKey, url }, index) => (
                <Certificate
                  key={fileKey}
                  name={`证书${index + 1}`}
                  url={url}
                  onOpen={uri => show({ data: [{ type: 'image', uri }] })}
                />
              ))}
            </View>
          </Card>
        </ScrollView>
      </Query>
      {renderModal()}
    </View>
  );
}

/** Certificate picture. A press opens it full screen, or reloads it when it failed to load. */
function Certificate({ name, url, onOpen }: { name: string; url?: string; onOpen: (url: string) => void }) {
  const [failed, setFailed] = useState(false);
  const problem = url ? failed && '图片加载失败，点击重试' : '文件地址错误';

  return (
    <Touchable
      role="button"
      aria-label={`${name} ${problem || ''}`.trim()}
      disabled={!url}
      onPress={() => (failed ? setFailed(false) : url && onOpen(url))}
      style={styles.certificate}
    >
      {problem ? (
        <Text style={styles.problem}>{problem}</Text>
      ) : (
        <Image source={{ uri: url }} style={StyleSheet.absoluteFill} onError={() => setFailed(true)} />
      )}
    </Touchable>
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
  certificate: {
    width: 103,
    height: 120,
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.PrimaryBgColor,
  },
  problem: { padding: 8, fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor, textAlign: 'center' },
});
