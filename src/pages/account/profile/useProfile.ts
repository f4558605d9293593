import { useCallback, useEffect, useRef, useState } from 'react';

import { answerOf } from '@/api/endpoint';
import type { UserAnswer, UserRecord } from '@/api/userRecord';
import { loadUserInfo } from '@/app/loadUserInfo';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useLatest } from '@/utils/latest';
