import type { FastifyReply } from 'fastify';
import { escapeHtml, sendPage as send } from '../../core/page';

/** Sends a page of the hosted sign-in, which no other page may show in a frame. */
export function sendPage(reply: FastifyReply, title: string, content: string): FastifyReply {
  return send(reply.header('x-frame-options', 'DENY'), title, content);
}

export function sendProblem(reply: FastifyReply, problem: string): FastifyReply {
  return sendPage(reply.code(400), 'This sign-in can’t go on', `<p>${escapeHtml(problem)}</p>`);
}
