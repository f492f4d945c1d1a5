import { install } from './install.mjs';
import { start } from './run.mjs';

install();
start('node_modules/expo/bin/cli', ['start', '--web'], { env: { KIT: '1' } });
