import type { ComponentType } from 'react';
import { Button } from './display/Button';
import { Image } from './display/Image';
import { HtmlBlock, Link, Text } from './display/texts';
import type { ElementProps } from './element';
import { titleStyles } from './form/FormItem';
import { Input } from './form/Input';
import { Container, Div, LinkBlock, NameContainer, Rectangle } from './layout/boxes';
import { Page } from './layout/Page';
import { TabsContainer } from './layout/TabsContainer';
import { wrapElement } from './wrapElement';

const field = ['value', 'label', ...titleStyles];

/** The elements that a page can name. */
export const elements: Record<string, ComponentType<ElementProps>> = {
  Button: wrapElement(['value', 'hideBtn', 'danger', 'disabled', 'loading', 'shape', 'type'], Button),
  Container,
  Div,
  HtmlBlock: wrapElement(['value'], HtmlBlock),
  Image: wrapElement(['imgSrc', 'imgFit', 'preview'], Image),
  Input: wrapElement([...field, 'placeholder'], Input),
  Link: wrapElement(['value', 'jumpUrl'], Link),
  LinkBlock,
  NameContainer: wrapElement(['name', ...titleStyles], NameContainer),
  Page,
  Rectangle,
  TabsContainer,
  Text: wrapElement(['value', 'maxLines'], Text),
};
