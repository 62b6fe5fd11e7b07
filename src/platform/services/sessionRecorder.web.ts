import { config } from '../config';
import { callsTo } from './recorder';
import type { SessionRecorder } from './types';

const call = callsTo('UserExperior');

export const sessionRecorder: SessionRecorder = {
  start: (onStarted) => {
    call('startRecording')();
    // The list of calls is all that a browser session leaves behind.
    onStarted(`${config.BASE_URL}services/calls`);
  },
  startScreen: call('startScreen'),
  setUser: (id, properties) => {
    call('setUserIdentifier')(id);
    call('setUserProperties')(properties);
  },
};
