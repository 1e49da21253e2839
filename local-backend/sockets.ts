import type { Server } from 'socket.io';

const setups: ((io: Server) => void)[] = [];

/** Lets a feature add namespaces, middleware and listeners to the server at /socket.io. Call it at module level. */
export const onSocketServer = (setUp: (io: Server) => void) => void setups.push(setUp);

export const setUpSockets = (io: Server) => setups.forEach((setUp) => setUp(io));
