import { EXCEPTION_USER_NOT_FOUND } from '../../store/error-types';
import { dispatching } from '../../store/request';

export const fetchUserGet = dispatching('FETCH_USER_GET_SUCCESS', {
  path: ({ userRef }) => `/users/v1.0/${userRef}`,
  gone: { [EXCEPTION_USER_NOT_FOUND]: ({ userRef }) => ({ type: 'USER_REMOVE', meta: { userRef } }) },
});
