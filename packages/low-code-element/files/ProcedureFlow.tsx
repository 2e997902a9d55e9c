import { Steps, StepsStep, type StepsStepProps } from '@pelloq/ui-kit/steps';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { type ElementEnv, type ElementProps, toDisplayText, toObjectList, toPositiveNumber } from '../element';
import { toList } from '../form/choices';
import { toNativeStyle } from '../native-style';
import { FileAttachment, type FileAttachmentProps } from './FileAttachment';
import { FileUpload, type FileUploadProps } from './FileUpload';

type Extra =
  string | ({ component: 'FileAttachment' } & FileAttachmentProps) | ({ component: 'FileUpload' } & FileUploadProps);

type Step = { title?: string; desc?: string; extra?: Extra[] };

/** Shows the steps of a process, with the texts and files that were added in each step. */
export function ProcedureFlow({ value, current, style, env }: ElementProps & { value?: unknown; current?: unknown }) {
  return (
    <Steps dir="vertical" current={toPositiveNumber(current) ?? 0} style={[styles.steps, style]}>
      {toObjectList<Step>(value).map(({ title, desc, extra }, index) => (
        <FlowStep key={index} title={title} desc={desc} extra={extra} env={env} />
      ))}
    </Steps>
  );
}

/** One step of a process. `look` contains the props that `Steps` adds to its children, such as the step's status. */
function FlowStep({ title, desc, extra, env, ...look }: Omit<StepsStepProps, 'title'> & Step & { env?: ElementEnv }) {
  const description = toDisplayText(desc) || undefined;
  // Omits an empty title, which would otherwise take up a line.
  const texts = <StepsStep {...look} title={toDisplayText(title) || undefined} description={description} />;
  const parts = toList(extra) as Extra[];
  if (!parts.length) return texts;

  return (
    <View style={styles.extras}>
      {description && texts}
      {parts.map((part, index) => {
        if (typeof part === 'string') {
          return (
            <Text key={index} style={styles.text}>
              {part}
            </Text>
          );
        }
        const { component, style, ...props } = { ...part };
        if (component === 'FileAttachment') return <FileAttachment key={index} env={env} {...props} />;
        return component === 'FileUpload' ? (
          <FileUpload key={index} env={env} status="readonly" {...props} style={toNativeStyle({ ...style })} />
        ) : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { marginVertical: 8 },
  extras: { gap: 8 },
  text: { fontSize: 13, color: Palette.Text.Normal },
});
