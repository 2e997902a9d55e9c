export { DirectoryViewer, type DirectoryViewerProps, type DirectoryViewerReference } from './DirectoryViewer';
export { DirectoryViewerModal, type DirectoryViewerModalProps } from './DirectoryViewerModal';
export { getImage, isArchive, isImage } from './fileKinds';
export { FileViewer as default, init, type OpenOptions, open } from './open';
