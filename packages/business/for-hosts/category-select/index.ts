export { CategorySelectTree, type CategorySelectTreeProps } from './CategorySelectTree';
export {
  MaterialProductCategorySelect,
  type MaterialProductCategorySelectProps,
} from './MaterialProductCategorySelect';
