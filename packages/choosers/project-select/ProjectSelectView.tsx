import { ProjectList, type ProjectListProps } from './ProjectList';

export type ProjectSelectViewProps<Project> = ProjectListProps<Project> & {
  /** Called with the search text when the user submits it. */
  onSearch: (text: string) => void;
  placeholder?: string;
  /** Notice for users without permission to see projects. */
  refusedTitle?: string;
};

/** Searchable list for selecting a project. The parent component loads and searches the projects. */
export function ProjectSelectView<Project>({
  onSearch,
  placeholder = '请输入项目名字',
  refusedTitle = '暂未开通此功能\n物资调拨、租赁请联系管理员开通',
  ...list
}: ProjectSelectViewProps<Project>) {
  return (
    <ProjectList
      {...list}
      searchBar={{ placeholder, onSubmitEditing: onSearch }}
      refusal={{ error: '没有权限访问此资源', title: refusedTitle }}
    />
  );
}
