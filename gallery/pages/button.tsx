/*
 * Shows the button components side by side in their types, sizes and states. The buttons have no
 * press handlers and their states are fixed by props, so a loading button stays loading.
 */
import { BaseButton, Button } from '@pelloq/ui-kit/button';
import { Icon } from '@pelloq/ui-kit/icon';
import { ButtonGroup } from '../../packages/ui-kit/for-hosts/ButtonGroup';
import { FeedbackButton, LoadingButton, StatusButton } from '../../packages/ui-kit/for-hosts/buttons';
import { Sample, Samples } from '../Sample';

export const title = 'Buttons';

/**
 * These functions are called without `Button.styles` in front of them and return props to be
 * spread into a `Button`.
 */
const { compose, small, bordered, font, bgColor, medium } = Button.styles;
/**
 * Replaces the wrapping row of `Sample`, so that the buttons are laid out one below the other.
 */
const column = { padding: 16, gap: 12 };
/**
 * Built once when the module loads, since it doesn't depend on any state. The last part adds a
 * width of 90 to the small, bordered look. Where it is spread, `round` comes after it and so wins
 * over a `round` in the composed props.
 */
const outlined = compose(small(), bordered(), bgColor(), font(), { style: { width: 90 } });

export const Page = () => (
  <Samples>
    <Sample name="BaseButton">
      <BaseButton text="默认" />
      <BaseButton type="primary" text="主要" />
      <BaseButton type="success" text="成功" />
      <BaseButton type="warning" text="警告" plain />
      <BaseButton type="danger" text="危险" shape="round" />
      <BaseButton type="primary" text="禁用" disable />
      <BaseButton type="primary" text="加载" loading />
      <BaseButton type="primary" text="小" size="small" />
      <BaseButton type="primary" text="迷你" size="mini" icon={<Icon name="icic_jiahao" size={12} color="#fff" />} />
    </Sample>
    <Sample name="ButtonGroup" style={column}>
      <ButtonGroup
        round
        dataSource={[
          { text: '一', type: 'primary' },
          { text: '二', type: 'success' },
          { text: '三', type: 'warning' },
        ]}
      />
    </Sample>
    <Sample name="LoadingButton, FeedbackButton, StatusButton">
      <LoadingButton type="primary" text="提交" loading />
      <FeedbackButton text="反馈" />
      <StatusButton status="error" text="错误" />
    </Sample>
    <Sample name="Button" style={column}>
      <Button title="登录" round="both" />
      <Button loading>提交中</Button>
      <Button disabled prefixIcon={{ name: 'icgeneral_camera' }}>
        拍照
      </Button>
      <Button {...outlined} round="both">
        取消
      </Button>
      <Button {...medium()} suffixIcon={{ name: 'icnavigation_arrow_right', color: '#fff', size: 14 }}>
        下一步
      </Button>
    </Sample>
  </Samples>
);
