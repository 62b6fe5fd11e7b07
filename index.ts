/*
 * Prepares the run first, then registers Root as the app's root component.
 */
import { registerRootComponent } from 'expo';

import { Root } from '@/app/Root';
import { prepareRun } from '@/app/startUp/prepareRun';

prepareRun();
registerRootComponent(Root);
