import './sharedCode';
