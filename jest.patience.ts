import { configure } from '@testing-library/react-native';

// What a test waits for may be compiled on its first use, on a busy machine.
configure({ asyncUtilTimeout: 15_000 });
