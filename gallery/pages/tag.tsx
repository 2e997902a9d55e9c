/*
 * Shows the tag components with their default and some chosen colours or types. Apart from the
 * last sample, the page is static; there, the tags are drawn from state and a press takes one
 * away.
 */
import { IconTag, LightBgTag, NormalTag, OuterTag, Tag } from '@pelloq/ui-kit/tag';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { Sample, Samples } from '../Sample';

export const title = 'Tag';

const { Danger, Success, Warning } = Palette.Theme;

export function Page() {
  // The names also serve as React keys, so they must be unique. Pressing "钢材" stores a new array
  // with just "上海市"; after the second press the sample is empty.
  const [filters, setFilters] = useState(['钢材', '上海市']);

  return (
    <Samples>
      <Sample name="Tag">
        <Tag />
        <Tag title="  无底色  " />
      </Sample>
      <Sample name="NormalTag">
        <NormalTag title="进行中" />
        <NormalTag title="已完成" type="success" />
        <NormalTag title="待整改" type="warning" />
        <NormalTag title="已驳回" type="danger" />
      </Sample>
      <Sample name="OuterTag">
        <OuterTag title="公开招标" />
        <OuterTag title="已完成" color={Success} />
        <OuterTag title="已驳回" color={Danger} />
      </Sample>
      <Sample name="LightBgTag">
        <LightBgTag title="投标中" />
        <LightBgTag title="即将截止" color={Warning} />
        <LightBgTag title="已截止" color={Danger} alpha={0.2} />
      </Sample>
      <Sample name="IconTag, removes itself">
        {filters.map(name => (
          <IconTag key={name} title={name} onPress={() => setFilters(filters.filter(other => other !== name))} />
        ))}
      </Sample>
    </Samples>
  );
}
