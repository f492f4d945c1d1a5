import { install } from './install.mjs';
import { startPackage } from './run.mjs';

install();
startPackage('expo/bin/cli', ['start', '--web'], { env: { KIT: '1' } });
