import { ProjectList, type ProjectListProps } from './ProjectList';

export type ProjectSelectViewProps<Project> = ProjectListProps<Project> & {
  /** Receives the text when it is submitted. */
  onSearch: (text: string) => void;
  placeholder?: string;
  /** Tells those who may not search. */
  refusedTitle?: string;
};

/** Chooses one of the owner's projects, which the owner also searches. */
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
